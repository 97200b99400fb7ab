namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class StarsView : CascadingComponent
{
    internal Animator[] _starAnimators = [];

    public void ShowStars() { }

    public void HideStars() { }
}
