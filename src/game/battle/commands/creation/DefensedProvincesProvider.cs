/*
 * Keeps a list of failed attacks for each turn and answers whether a given province has held out
 * against a given attacker. Remember fills the lists as commands are performed, and the start of a
 * new turn drops the list that has become too old. Since only recent turns are left,
 * ProvinceHasBeenDefended can search them all without looking at turn numbers. The lists are saved
 * and restored with the battle, and the writing and reading methods must keep the same order of
 * fields.
 */
namespace MapRoom.Commands;

/// <summary>Remembers the failed attacks of this turn and the last one, for those who want to strike back.</summary>
public sealed class DefensedProvincesProvider : BaseObject, IDefensedProvincesProvider, IBattleProgressChunk
{
    private readonly IBattle _battle;
    /// <summary>
    /// Keyed by turn number. A turn without failed attacks has no entry.
    /// </summary>
    private readonly Dictionary<int, List<ProtectedProvince>> _protectedProvinces = [];

    public DefensedProvincesProvider(IBattle battle, IBattleCommandsQueue commandsQueue)
    {
        _battle = battle;
        // When turn 7 starts, the entry of turn 5 goes, while 6 and 7 may stay. Removing a turn
        // that has no entry does nothing.
        battle.OnNewTurnStarted += () => _protectedProvinces.Remove(battle.turnNumber - 2);
        commandsQueue.OnCommandPerformed += Remember;
    }

    public string progressChunkId => "defprov";

    public bool ProvinceHasBeenDefended(int victimProvinceId, int aggressorProvinceId, int currentAggressorOwnerId)
    {
        foreach (var turn in _protectedProvinces.Values)
        {
            // All three must match in one attack: the target, the country and one of its source
            // provinces. If the source province has changed hands since, its new owner finds no
            // match.
            if (turn.Exists(province => province.victimProvinceId == victimProvinceId
                && province.aggressorCountryId == currentAggressorOwnerId
                && province.aggressorProvincesIds.Contains(aggressorProvinceId)))
                return true;
        }
        return false;
    }

    /// <summary>
    /// Writes the number of turns, then for each its number, its count of attacks and the attacks
    /// themselves.
    /// </summary>
    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_protectedProvinces.Count);
        foreach (var (turn, provinces) in _protectedProvinces)
        {
            writer.Write(turn);
            writer.Write(provinces.Count);
            foreach (var province in provinces)
                Write(writer, province);
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] chunkState)
    {
        // What was remembered before is dropped, so the restored state replaces it and does not
        // mix with it.
        _protectedProvinces.Clear();
        using var reader = SavedState.Read(chunkState);
        // Each turn takes at least two integers, its number and its count of attacks, which makes
        // 8 bytes.
        for (var turnsLeft = reader.ReadCount(2 * sizeof(int)); turnsLeft > 0; turnsLeft--)
        {
            var provinces = new List<ProtectedProvince>();
            // The turn number is read here, before the count in the next line, as it was written.
            // A turn that appears twice makes Add throw.
            _protectedProvinces.Add(reader.ReadInt32(), provinces);
            for (var provincesLeft = reader.ReadCount(3 * sizeof(int)); provincesLeft > 0; provincesLeft--)
                provinces.Add(Read(reader));
        }
    }

    private static void Write(BinaryWriter writer, ProtectedProvince province)
    {
        writer.Write(province.victimProvinceId);
        writer.Write(province.aggressorCountryId);
        writer.WriteNumbers(province.aggressorProvincesIds);
    }

    private ProtectedProvince Read(BinaryReader reader)
    {
        // The tuple is read from left to right, so the victim comes before the country, as in
        // Write. The constructor takes its arguments in another order, and reading straight into
        // it would mix up the fields.
        var (victimProvinceId, aggressorCountryId) = (reader.ReadProvinceId(_battle), reader.ReadCountryId(_battle));
        return new ProtectedProvince(victimProvinceId, reader.ReadNumbers(), aggressorCountryId);
    }

    private void Remember(IBattleCommandsExecutionResult result)
    {
        // Results without a combat, other kinds of combat and attacks that were won are passed
        // over.
        if (result.combat is not { combatType: BattleCommandType.Attack, aggressorWin: false })
            return;
        if (!_protectedProvinces.TryGetValue(_battle.turnNumber, out var provinces))
            _protectedProvinces[_battle.turnNumber] = provinces = [];
        // The current player is recorded as the aggressor, so this must run while the attacker's
        // turn still lasts.
        provinces.Add(new ProtectedProvince(result.commandDestinationProvince, result.commandsSourceProvinces,
            _battle.currentPlayer.country.id));
    }
}
