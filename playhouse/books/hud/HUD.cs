using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>What the player itself lays over a book: a bar while it loads, a screen that fades, and a tooltip.</summary>
public sealed class HUD : Component
{
    private const float FadeSeconds = 0.2f;

    internal Player player = null!;
    internal Canvas canvas = null!;
    internal UiGroup loadingProgressHud = null!;
    internal UiGroup fadeScreen = null!;
    internal Slider loadingProgress = null!;
    internal Hint? hint;

    /// <summary>Hides the tooltip, which lies over everything, while a popup is open.</summary>
    internal UiGroup hintGroup = null!;

    internal PopupButtons popupButtons = null!;

    /// <summary>How much of the book's project file is read, from 0 to 1.</summary>
    public float LoadingProgress { set => loadingProgress.Value = value; }

    /// <summary>Shows or hides the bar.</summary>
    public bool Loading { set => Fade(loadingProgressHud, value); }

    public bool FadeScreen { set => Fade(fadeScreen, value); }

    /// <summary>Makes the buttons of a book that has opened.</summary>
    public void Initialize() => popupButtons.Initialize();

    /// <summary>Removes the buttons of a book that was closed.</summary>
    public void Unload()
    {
        popupButtons.Unload();
        // It may have been closed below a popup.
        hintGroup.Alpha = 1;
    }

    private static void Fade(UiGroup group, bool isIn)
    {
        var thing = group.SceneObject;
        var tag = $"fade{thing.StableId}";
        TweenUI.Stop(group, tag);
        if (isIn ? thing.Active && group.Alpha == 1 : !thing.Active)
            return;
        if (isIn && !thing.Active)
        {
            group.Alpha = 0;
            thing.Active = true;
        }
        TweenUI.Value(FadeSeconds).From(group.Alpha).To(isIn ? 1 : 0)
            .OnUpdate(alpha => group.Alpha = alpha)
            .OnComplete(() => thing.Active = isIn)
            .Tags(tag)
            .Start(group);
    }
}
