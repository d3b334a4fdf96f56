using Myra.Graphics2D.UI;

namespace MapRoom.Diplomacy;

/// <summary>An envelope that crosses its panel again and again; the dashes behind it light up.</summary>
public sealed class TravellingEnvelope : View, IUpdatable
{
    private const float TripSeconds = 1.4f, OpacityAhead = 0.25f;

    private Picture envelope = null!;
    private Widget[] dashes = null!;
    private float _progress;

    public void Update(float seconds)
    {
        _progress = (_progress + seconds / TripSeconds) % 1;
        envelope.Left = (int)(_progress * (Root.Bounds.Width - envelope.Bounds.Width));
        var dashUnderEnvelope = _progress * (dashes.Length - 1);
        for (var i = 0; i < dashes.Length; i++)
            dashes[i].Opacity = MathF.Abs(i - dashUnderEnvelope) < 1 ? 0 : i < dashUnderEnvelope ? 1 : OpacityAhead;
    }

    protected override void OnEnabled() => _progress = 0;
}
