namespace Playhouse.Games.Planes;

/// <summary>Gives the parts of a bridge their colors.</summary>
public sealed class ColorObjects : Component
{
    /// <summary>One for each part, or more.</summary>
    internal Color[] _primaryColors = [];

    /// <summary>From a primary color to the secondary one beside it.</summary>
    internal Color _constantChange;
    internal ColoredPart[] _coloredParts = [];

    /// <summary>Whether the change is added, or else taken away.</summary>
    internal bool _addMode = true;

    private Color[] _secondaryColors = [];

    protected override void OnWake() => Mix();

    /// <summary>Mixes other colors, for a bridge that is built anew.</summary>
    public void Mix()
    {
        Chance.Shuffle(_primaryColors);
        Apply();
    }

    /// <summary>Colors the parts after the settings have changed.</summary>
    internal void Apply()
    {
        _secondaryColors = Array.ConvertAll(_primaryColors,
            primary => (_addMode ? primary + _constantChange : primary - _constantChange).WithAlpha(1));
        for (var i = 0; i < _coloredParts.Length; i++)
        {
            _coloredParts[i].PrimaryColor = _primaryColors[i];
            _coloredParts[i].SecondaryColor = _secondaryColors[i];
        }
    }
}
