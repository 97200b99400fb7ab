namespace Playhouse.Shell;

/// <summary>Moves a text to where it sits well in the present language. In one that isn't listed it stays where it is.</summary>
public sealed class PositionTextFont : Component
{
    /// <summary>An entry may name several codes, like "en de"; the first that fits counts.</summary>
    internal (string LanguageCodes, float X, float Y)[] languageParameters = [];

    private bool _hasStarted;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Languages.Changed, Place);
        // The language may have changed while the text was hidden.
        if (_hasStarted)
            Place();
    }

    protected override void OnStart()
    {
        _hasStarted = true;
        Place();
    }

    private void Place()
    {
        foreach (var (codes, x, y) in languageParameters)
        {
            if (!codes.Contains(Languages.Code))
                continue;
            Transform.LocalPosition = (x, y, 0);
            return;
        }
    }
}
