namespace MapRoom.World;

/// <summary>What a scenario says of one province: its owner, its kinds, its income and the troops that stand there at the start.</summary>
public sealed record ProvincePropertiesSettings(
    int provinceId,
    int initialCountryId,
    bool special,
    bool capital,
    bool key,
    bool port,
    bool dock,
    bool strategical,
    bool armed,
    int income,
    int infantryTotal,
    int eliteTotal,
    int motorizedTotal,
    int tanksTotal,
    int fieldArtilleryTotal,
    int rocketArtilleryTotal,
    int fightersTotal,
    int bombersTotal,
    int submarinesTotal,
    int destroyersTotal,
    int cruisersTotal,
    int battleshipsTotal);
