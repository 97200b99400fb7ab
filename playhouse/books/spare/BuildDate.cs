namespace Playhouse.Books;

/// <summary>Writes the app's version, and what else is told, on the <see cref="Label"/> beside it.</summary>
public sealed class BuildDate : Component
{
    internal string _text = "";
    internal string _suffix = "";

    public string Suffix
    {
        get => _suffix;
        set
        {
            if (_suffix == value)
                return;
            _suffix = value;
            Show();
        }
    }

    protected override void OnStart()
    {
        if (ShippedFile.ReadText(Path.Combine(Folders.Shipped, "version.txt")) is not { } version)
            return;
        _text = version.Trim();
        Show();
    }

    private void Show() => Get<Label>()?.Text = _text + _suffix;
}
