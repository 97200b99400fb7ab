using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>A tooltip that slides in at the upper or lower edge.</summary>
public sealed class Hint : Component
{
    public enum Position
    {
        Top,
        Bottom,
    }

    private const float SlideSeconds = 0.5f;
    private const float FadeSeconds = 0.25f;

    internal Label text = null!;

    /// <summary>Names of fonts. The first one stands in for unknown ones.</summary>
    internal List<string> fonts = [];

    internal SceneObject border = null!;

    private Position _position;
    private Action? _onHide;
    private float _height;

    private LayoutRect Panel => SceneObject.Rect;

    private UiGroup Group => Get<UiGroup>()!;

    /// <param name="width">In percent of half the screen; 0 for the whole of it.</param>
    /// <param name="height">Likewise; 0 for a fifth of the screen.</param>
    public void SetOptions(int width, int height, Color32 color, string? font, int fontSize, bool hasBorder)
    {
        width = Math.Clamp(width, 0, 100);
        height = Math.Clamp(height, 0, 100);
        text.Color = color;
        text.FontSize = text.MaxFontSize = MathF.Round(fontSize * 2.25f);
        text.Font = fonts.Find(known => string.Equals(known, font, StringComparison.OrdinalIgnoreCase)) ?? fonts.FirstOrDefault() ?? "";
        border.Active = hasBorder;

        var room = SceneObject.Parent!.Rect.Size.Y;
        _height = room * (height == 0 ? 20 : height * 2) / 100;
        Panel.Size = (room * 16 / 9 * (width == 0 ? 100 : width * 2) / 100, _height);
    }

    /// <param name="time">Seconds until it hides by itself; 0 for never.</param>
    /// <param name="onHide">Comes once, however it goes.</param>
    public void Show(Position position, string text, float time, Action? onHide)
    {
        _onHide?.Invoke();
        (_position, _onHide) = (position, onHide);
        this.text.Text = text;
        TweenUI.Stop(this);
        if (!SceneObject.Active)
        {
            Group.Alpha = 0;
            SceneObject.Active = true;
        }
        Panel.AnchoredPosition = (0, position == Position.Top ? 1250 : -1600);
        TweenUI.Move(this, SlideSeconds).Anchored
            .ToY(position == Position.Top ? -100 : _height - 1436)
            .Ease(TweenUI.EaseType.easeOutQuart)
            .Start();
        TweenUI.Value(FadeSeconds).From(Group.Alpha).To(1)
            .OnUpdate(alpha => Group.Alpha = alpha)
            .OnComplete(() =>
            {
                if (time > 0)
                    TweenUI.Delay(time, Hide).Start(this);
            })
            .Start(this);
    }

    public void Hide()
    {
        var onHide = _onHide;
        _onHide = null;
        onHide?.Invoke();
        NDebug.Log($"Hide hint! {_position}");
        TweenUI.Stop(this);
        Transform.Position = Transform.Position.WithY(_position == Position.Top ? 150 : -2000).WithZ(0);
        Group.Alpha = 0;
        SceneObject.Active = false;
    }
}
