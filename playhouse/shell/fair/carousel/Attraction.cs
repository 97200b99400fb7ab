namespace Playhouse.Shell;

/// <summary>A ride of the fair, which leads to books.</summary>
public class Attraction : Component
{
    /// <summary>Its place in the ring.</summary>
    internal int index;

    /// <summary>The shelf of its books, if it has them itself.</summary>
    internal BaseStore? store;

    /// <summary>Leads on, once the choice is noted.</summary>
    internal readonly SceneEvent _chosen = new();

    /// <summary>It stands in the middle.</summary>
    public bool isInFocus { get; private set; }

    /// <summary>How often it has come to the middle.</summary>
    public int focusCount { get; private set; }

    public BaseStore? Store => store;

    /// <summary>The one to its right in the ring.</summary>
    public Attraction? NextAttraction { get; internal set; }

    public Attraction? PrevAttraction { get; internal set; }

    /// <summary>The child has chosen it: the fair opens with it next time.</summary>
    public virtual void OnClick()
    {
        UserPreferences.Instance.IsFromMainMenu = false;
        (MainMenuManager.lastPosition, MainMenuManager.lastAttraction) = (index, this);
        _chosen.Raise();
    }

    public virtual void OnFocus()
    {
        isInFocus = true;
        focusCount++;
        MainMenuManager.currentAttraction = this;
    }

    public virtual void OnUnFocus() => isInFocus = false;
}
