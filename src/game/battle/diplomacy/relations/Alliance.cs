/*
 * Holds the members of one alliance and the alliances it fights. A war stands in the enemy lists
 * of both sides, and AddEnemy and RemoveEnemy change one side alone, so callers pair them.
 * CopyEnemiesTo writes both sides itself.
 */
namespace MapRoom.Diplomacy;

public sealed class Alliance(int index, params IEnumerable<int> participants) : BaseObject, IAlliance
{
    /// <summary>The index of an alliance with a single member.</summary>
    public const int LoneIndex = -1;

    private readonly List<int> _participants = [.. participants];
    private readonly List<IAlliance> _enemies = [];

    public int index { get; private set; } = index;

    public IReadOnlyList<int> allianceParticipants => _participants;

    public int allianceParticipantsCount => _participants.Count;

    public IReadOnlyList<IAlliance> allianceEnemies => _enemies;

    /// <summary>
    /// True at one member, not at zero: a country without partners still has its own alliance.
    /// </summary>
    public bool isEmpty => _participants.Count == 1;

    public bool hasEnemies => _enemies.Count > 0;

    public void AddParticipant(int countryId) => _participants.Add(countryId);

    public void RemoveParticipant(int countryId) => _participants.Remove(countryId);

    public void AddEnemy(IAlliance alliance) => _enemies.Add(alliance);

    public void RemoveEnemy(IAlliance alliance) => _enemies.Remove(alliance);

    public bool Contains(int countryId) => _participants.Contains(countryId);

    public void CopyEnemiesTo(IAlliance alliance)
    {
        foreach (var enemy in _enemies)
        {
            // Skipping a shared enemy keeps it in the list once. RemoveEnemy takes out a single
            // entry, so after a duplicate one peace would not end the war.
            if (alliance.IsInWarWith(enemy))
                continue;
            alliance.AddEnemy(enemy);
            enemy.AddEnemy(alliance);
        }
    }

    public bool IsInWarWith(IAlliance alliance) => _enemies.Contains(alliance);

    public CountriesRelations GetRelationsTo(IAlliance alliance) =>
        alliance == this ? CountriesRelations.Ally
        : IsInWarWith(alliance) ? CountriesRelations.Enemy
        : CountriesRelations.Neutral;

    public void SetIndex(int index) => this.index = index;
}
