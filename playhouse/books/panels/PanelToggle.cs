/*
 * Fades the nodes below its own in and out, and with MoveFromCenter also slides them between the
 * middle and their saved positions. Taps, Show, Hide and SetProgress all go through Visible, which
 * starts tweens only when the value changes, so repeated progress calls during a drag don't
 * restart them.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Shows and hides the nodes below its own, when that is tapped.</summary>
public sealed class PanelToggle : HUDPanel, IPointerClick
{
    public enum Type
    {
        Fade,

        /// <summary>The nodes also fly out of the middle of this one, and back.</summary>
        MoveFromCenter,
    }

    private const float MoveSeconds = 0.25f;
    private const float FadeSeconds = 0.1f;
    private const string Tag = "hud-panel";

    internal Type type;

    private bool _isVisible;

    public bool Visible
    {
        get => _isVisible;
        set
        {
            if (_isVisible == value)
                return;
            _isVisible = value;
            if (type == Type.MoveFromCenter)
                foreach (var child in node.children)
                    TweenUI.Move(child, MoveSeconds).To(value ? child.data.Get("position", Vector3.Zero) : Vector3.Zero).Tags(Tag).Start();
            Fade();
        }
    }

    private IEnumerable<Node> Children => node.children.OfType<Node>();

    public override void Show() => Visible = true;

    public override void Hide() => Visible = false;

    public override void SetProgress(float progress) => Visible = progress >= 0.5f;

    public void OnPointerClick(PointerEvent pointer) => Visible = !Visible;

    protected override void OnEnable()
    {
        base.OnEnable();
        // Sets the field and not Visible, whose setter would start tweens; the children are put in
        // the hidden state at once.
        _isVisible = false;
        foreach (var child in Children)
        {
            if (type == Type.MoveFromCenter)
                child.Transform.LocalPosition = Vector3.Zero;
            child.Opacity = 0;
        }
    }

    private void Fade()
    {
        if (Children.FirstOrDefault(static child => child.meshComponent != null) is not { } first)
            return;
        TweenUI.Stop(this);
        // Starts from the present opacity of the first child with a mesh, so a tap in the middle
        // of a fade, say at 0.4, turns back from there without a jump.
        TweenUI.Value(FadeSeconds).From(first.Opacity).To(_isVisible ? 1 : 0).OnUpdate(SetOpacity).Tags(Tag).Start(this);
    }

    private void SetOpacity(float opacity)
    {
        foreach (var child in Children)
            child.Opacity = opacity;
    }
}
