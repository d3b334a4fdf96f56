using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;

namespace MapRoom.BattleView;

/// <summary>The provinces' names on the ground and the countries' names across their land. Letters are made anew for another screen height.</summary>
public sealed class NamesView : IDisposable
{
    private const float LetterHeight = 0.225f;

    /// <summary>Letter heights in pixels of the style; country names are as large as they appear in the widest level.</summary>
    private const int NearLetter = 38, FlatLetter = 17;
    private const float CountryLetterPerUnit = 24;

    private static readonly Color NearInk = new Color(51, 40, 26) * 0.9f, FlatInk = new(42, 36, 27), CountryInk = new(31, 25, 16), Glow = new(236, 226, 202);

    private readonly GraphicsDevice _device;
    private readonly Effect _effect;
    private readonly MapSigns _signs;
    private readonly CellGrid _grid;
    private readonly Func<Vector2, float> _heightAt;
    private readonly IReadOnlyList<ProvinceName> _provinces;
    private readonly CountryNameRenderer _countryNames;
    private GroundText? _special, _flat, _countries;
    private float _letterScale;

    public NamesView(GraphicsDevice device, EffectShelf effects, MapSigns signs, CellGrid grid, Func<Vector2, float> heightAt,
        IReadOnlyList<ProvinceName> provinces, CountryNameRenderer countryNames)
    {
        (_device, _effect, _signs, _grid, _heightAt) = (device, effects.Make("picture", "picture"), signs, grid, heightAt);
        (_provinces, _countryNames) = (provinces, countryNames);
        countryNames.OnChanged += ShowCountries;
    }

    public void Draw(MapFrame frame, MapLayers layers)
    {
        if (frame.StyleScale != _letterScale)
            MakeLetters(frame.StyleScale);
        _device.Use(BlendState.AlphaBlend, DepthStencilState.DepthRead);
        var look = frame.Look;
        _effect.Set("ViewProjection", frame.ViewProjection).Set("Look", new Vector3(look.Relief, MathF.Max(look.TownNames, look.CountryNames), 0.010f));
        var visible = frame.Visible.Grow(2);
        if (look.Relief > 0 && layers.HasFlag(MapLayers.SpecialProvinceNames))
            _special!.Draw(_effect, visible);
        else if (look.TownNames > 0)
            _flat!.Draw(_effect, visible);
        if (look.CountryNames > 0)
            _countries!.Draw(_effect, _grid.Ground);
    }

    public void Dispose()
    {
        _countryNames.OnChanged -= ShowCountries;
        foreach (var text in new[] { _special, _flat, _countries })
            text?.Dispose();
    }

    private void MakeLetters(float scale)
    {
        _letterScale = scale;
        _special?.Dispose();
        _flat?.Dispose();
        _countries?.Dispose();
        (_special, _flat) = (MakeText(_signs.townFont), MakeText(_signs.narrowFont));
        foreach (var (_, name, near, flat, isSpecial) in _provinces)
        {
            if (isSpecial)
                _special.Add(new GroundWord(name, near, 0, LetterHeight, (int)(NearLetter * scale), 0.10f, NearInk, Glow * 0.5f));
            _flat.Add(new GroundWord(name, flat, 0, LetterHeight, (int)(FlatLetter * scale), 0.05f, FlatInk, Glow));
        }
        _special.Build();
        _flat.Build();
        _countries = MakeText(_signs.countryFont);
        ShowCountries();
    }

    private void ShowCountries()
    {
        if (_countries == null)
            return;
        foreach (var country in _countryNames.countryNames)
            foreach (var region in country.regions)
                if (region.label is { } label)
                    _countries.Add(new GroundWord(label.text, label.center, label.angle * MathF.PI / 180, label.letterHeight,
                        (int)MathF.Round(label.letterHeight * CountryLetterPerUnit * _letterScale), label.spacing, CountryInk, Color.Transparent));
        _countries.Build();
    }

    private GroundText MakeText(byte[] font) => new(_device, Letters.Load(font, 1024), _grid, _heightAt);
}
