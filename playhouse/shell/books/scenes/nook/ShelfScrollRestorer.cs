namespace Playhouse.Shell;

/// <summary>Brings a child who comes from a book back to the row where it stood. One who comes from the menu begins at the first.</summary>
internal sealed class ShelfScrollRestorer : Component
{
    private static readonly PerRun<Vector2> _place = new();

    private LayoutRect Rows => Get<ScrollView>()!.Content!;

    protected override void OnStart()
    {
        if (GlobalSceneManager.Instance.PreviousSceneName != GlobalSceneManager.Menu)
            Rows.AnchoredPosition = _place.Value;
    }

    protected override void OnDestroy() => _place.Value = Rows.AnchoredPosition;
}
