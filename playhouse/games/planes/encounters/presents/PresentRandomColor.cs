/*
 * Colours a sweet with a random pick when SetPresentColor is called, and at the same moment starts
 * its animator and triggers the drone. OnWake needs a renderer and at least one colour, or it
 * disables the component. Otherwise it adds PutAway to the present's _returned event, which stops
 * the animator and makes the next pick possible.
 */
namespace Playhouse.Games.Planes;

/// <summary>A sweet with another color each time.</summary>
public sealed class PresentRandomColor : Component
{
    /// <summary>The part that takes the color.</summary>
    internal SceneObject? _candyColor;
    internal Color[] _colors = [];

    /// <summary>Moves the drone that brings it.</summary>
    internal Animator? _candyDrone;
    internal NameId _candyDroneTapParameter = "Tap";

    private SpriteRenderer _spriteRenderer = null!;
    private Animator? _candyAnimator;
    private bool _appeared;

    protected override void OnWake()
    {
        if (_candyColor?.Get<SpriteRenderer>() is not { } renderer || _colors.Length == 0)
        {
            Log.Warn($"{SceneObject.Name} disabled due to NullReference");
            Enabled = false;
            return;
        }
        _spriteRenderer = renderer;
        _candyAnimator = Get<Animator>();
        _candyAnimator?.Enabled = false;
        Get<PresentContent>()?._returned.Add(PutAway);
    }

    public void SetPresentColor()
    {
        // Further calls change nothing until PutAway clears _appeared. The Enabled check also
        // keeps a failed OnWake from leading to the unset _spriteRenderer.
        if (_appeared || !Enabled)
            return;
        _appeared = true;
        _candyAnimator?.Enabled = true;
        _spriteRenderer.Color = Chance.Pick(_colors);
        _candyDrone?.Set(_candyDroneTapParameter);
    }

    private void PutAway()
    {
        _candyAnimator?.Enabled = false;
        _appeared = false;
    }
}
