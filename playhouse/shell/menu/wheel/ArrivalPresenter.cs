namespace Playhouse.Shell;

/// <summary>When the child comes home, turns the wheel to a game whose download has ended meanwhile, if it is out of sight.</summary>
internal sealed class ArrivalPresenter : Component
{
    internal MenuScroll _scroll = null!;

    private const float TurnDuration = 1;

    protected override void OnStart() => StartRoutine(Present());

    private IEnumerator<Wait> Present()
    {
        // The camera draws back first.
        yield return Wait.Until(() => _scroll.ScrollInput.Enabled && !GlobalSceneManager.IsChangingScenes);
        var arrived = Array.Find(_scroll._platformObjects, static island => island.Get<IslandGameButtons>() is { HasNews: true });
        if (arrived is { Active: false })
            arrived.Get<MenuContentView>()!.ScrollToClickedPlatform(null, TurnDuration);
    }
}
