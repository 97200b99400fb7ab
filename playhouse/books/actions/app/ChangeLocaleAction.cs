namespace Playhouse.Books;

/// <summary>The next page comes in another language, and so do all that follow.</summary>
public sealed class ChangeLocaleAction : BaseAction
{
    private static readonly PerRun<string?> _locale = new();

    internal string? locale;

    /// <summary>The language that the next page is to have; null for no other.</summary>
    public static string? Locale
    {
        get => _locale.Value;
        set => _locale.Value = value;
    }

    public override void Initialize(Table data)
    {
        base.Initialize(data);
        locale = data["locale"] as string;
        Locale = null;
    }

    public override void Start()
    {
        base.Start();
        Locale = locale;
        Complete();
    }

    public override void ResetAction()
    {
        base.ResetAction();
        Locale = null;
    }
}
