/*
 * Carries one technology's research from state to state. StartUnlock enters InProgress or, with 0
 * turns, Unlocked; OnUnlockStep counts down to Unlocked; restoring enters the saved state. All
 * three go through Enter, which calls the subclass's OnTechnologyUnlocked the first time the state
 * becomes Unlocked.
 */
namespace MapRoom.Economy;

/// <summary>The way of a technology from locked to researched. Its effect is applied once and never taken back.</summary>
public abstract class ScienceTechnology : BaseObject, IScienceTechnology
{
    /// <summary>
    /// Not saved, because it speaks of this object: a new one restored as Unlocked still has to
    /// apply its effect.
    /// </summary>
    private bool _isApplied;

    public TreeElementState state { get; private set; } = TreeElementState.Locked;

    public int turnsLeft { get; private set; }

    public int duration { get; private set; }

    public virtual bool isMilitaryParameters => false;

    protected bool isResearched => state == TreeElementState.Unlocked;

    public void StartUnlock(int turns)
    {
        if (turns != 0)
            turnsLeft = duration = turns;
        Enter(turns == 0 ? TreeElementState.Unlocked : TreeElementState.InProgress);
    }

    public bool OnUnlockStep()
    {
        // With 2 turns, the first step leaves 1 and returns false; the second leaves 0, unlocks
        // and returns true.
        if (--turnsLeft > 0)
            return false;
        Enter(TreeElementState.Unlocked);
        return true;
    }

    public abstract IReadOnlyList<IParameterDetailedInfo> GetParametersInfo();

    public void SaveInternalStateTo(BinaryWriter writer)
    {
        writer.Write(turnsLeft);
        writer.Write(duration);
        writer.Write((int)state);
    }

    public void RestoreInternalStateFrom(BinaryReader reader)
    {
        turnsLeft = reader.ReadInt32();
        duration = reader.ReadInt32();
        var saved = (TreeElementState)reader.ReadInt32();
        // Unlockable is refused because it is derived from the prerequisites and never stored.
        // Equal numbers are allowed, as no step has been taken right after the start.
        if (saved is not (TreeElementState.Unlocked or TreeElementState.InProgress or TreeElementState.Locked) || turnsLeft > duration)
            throw new InvalidDataException($"A technology cannot be {saved} with {turnsLeft} of {duration} turns left");
        Enter(saved);
    }

    protected abstract void OnTechnologyUnlocked();

    private void Enter(TreeElementState next)
    {
        if (next == TreeElementState.Unlocked && !_isApplied)
        {
            _isApplied = true;
            OnTechnologyUnlocked();
        }
        // Set after the effect, so isResearched is still false while OnTechnologyUnlocked runs.
        state = next;
    }
}
