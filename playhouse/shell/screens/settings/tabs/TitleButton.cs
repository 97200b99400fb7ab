namespace Playhouse.Shell;

/// <summary>The head of a tab, which shows whether its page is the open one.</summary>
public sealed class TitleButton : Component
{
    internal SceneObject _activeLook = null!;
    internal SceneObject _inactiveLook = null!;

    public void SetLook(bool isActive) => (_activeLook.Active, _inactiveLook.Active) = (isActive, !isActive);
}
