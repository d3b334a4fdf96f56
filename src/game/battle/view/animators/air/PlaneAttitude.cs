namespace MapRoom.BattleView;

/// <summary>How a flying plane is drawn: it eases into the corners of its course and banks as it turns.</summary>
public sealed class PlaneAttitude : BaseBehaviour, IUpdatable
{
    /// <summary>Seconds by which the picture lags behind the course.</summary>
    private const float TurnLag = 0.08f, BankLag = 0.2f;

    /// <summary>Degrees of bank for each degree a second of turn, and at most.</summary>
    private const float BankPerTurnRate = 0.25f, SteepestBank = 40;

    private ProvinceTroopsUnit3D? _plane;

    public float heading { get; private set; }

    /// <summary>Positive with the left wing down.</summary>
    public float bank { get; private set; }

    public bool isFlying => _plane != null;

    /// <summary>A plane that is in the air already keeps its attitude.</summary>
    public void TakeOff(ProvinceTroopsUnit3D plane)
    {
        if (isFlying)
            return;
        _plane = plane;
        heading = plane.lookAtAngle;
        bank = 0;
    }

    public void Update(float seconds)
    {
        if (_plane == null || seconds <= 0)
            return;
        var turn = Heading.GetTurn(heading, _plane.lookAtAngle) * (1 - MathF.Exp(-seconds / TurnLag));
        heading += turn;
        var wantedBank = Math.Clamp(turn / seconds * BankPerTurnRate, -SteepestBank, SteepestBank);
        bank = float.Lerp(wantedBank, bank, MathF.Exp(-seconds / BankLag));
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _plane = null;
    }
}
