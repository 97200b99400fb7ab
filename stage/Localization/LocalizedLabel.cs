namespace Stage;

/// <summary>Gives the label on its object the text of a term, and follows a change of language.</summary>
public sealed class LocalizedLabel : Component
{
    public string Term
    {
        get;
        set
        {
            field = value;
            Show();
        }
    } = "";

    /// <summary>What fills the places "{0}", "{1}" of the text.</summary>
    public object?[] Values
    {
        get;
        set
        {
            field = value;
            Show();
        }
    } = [];

    internal override void Enter()
    {
        Languages.Changed.Add(Show);
        Show();
    }

    internal override void Leave() => Languages.Changed.Remove(Show);

    private void Show()
    {
        if (IsRunning && Term != "" && Get<Label>() is { } label)
            label.Text = Values.Length == 0 ? Languages.Text(Term) : Languages.Format(Term, Values);
    }
}
