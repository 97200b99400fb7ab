namespace Playhouse.Shell;

/// <summary>Lets the wheel present itself as soon as the menu stands.</summary>
public sealed class MenuScrollInitiator : Component
{
    internal MenuScroll _scroll = null!;

    protected override void OnStart() => _scroll.StartInitialScroll();
}
