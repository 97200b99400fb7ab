/*
 * Writes the translated term on its label at the start and at each later enabling.
 */
namespace Playhouse.Games.Cars;

/// <summary>Writes the translation of a term.</summary>
public sealed class SwitchTextAppStore : Component
{
    internal Label? _text;
    internal string term = "rate_question_rate_app";

    private bool _hasStarted;

    protected override void OnStart()
    {
        _hasStarted = true;
        MakeLocolizeStore();
    }

    protected override void OnEnable()
    {
        // An enabling before OnStart is passed over, since OnStart writes the text itself.
        if (_hasStarted)
            MakeLocolizeStore();
    }

    public void MakeLocolizeStore()
    {
        _text ??= Get<Label>();
        var translation = Languages.Text(term);
        // Without a translation the label keeps its text.
        if (_text != null && translation != "")
            _text.Text = translation;
    }
}
