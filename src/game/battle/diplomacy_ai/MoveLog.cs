using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>The log lines of one kind of decision. The outcomes return themselves, so that a guard clause can log and leave.</summary>
internal sealed class MoveLog(string move)
{
    public void Write(string text) => RelationsLog.Write($"{move}: {text}");

    /// <summary>Nearly every decision ends like this. It is no error, so the normal log leaves it out.</summary>
    public bool Failed(string reason)
    {
        if (Log.IsDetailed)
            Write("FAILED " + reason);
        return false;
    }

    public bool Succeeded(string outcome)
    {
        Write("SUCCEED " + outcome);
        return true;
    }
}
