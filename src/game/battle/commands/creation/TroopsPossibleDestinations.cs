namespace MapRoom.Commands;

internal sealed record TroopsPossibleDestinations(IReadOnlyList<int> provincesIds, IReadOnlyList<float> ranges) : ITroopsPossibleDestinations;
