namespace MapRoom.World;

public sealed class CountriesRepository;
