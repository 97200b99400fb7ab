namespace Playhouse.Shell;

/// <summary>Gives the label on its object the names of the games that share a row, and follows a change of language.</summary>
public sealed class IslandNames : Component
{
    internal string[] _terms = [];

    protected override void OnEnable()
    {
        ListenUntilDisabled(Languages.Changed, Refresh);
        Refresh();
    }

    private void Refresh() => Get<Label>()!.Text = string.Join(", ", _terms.Select(Languages.Text));
}
