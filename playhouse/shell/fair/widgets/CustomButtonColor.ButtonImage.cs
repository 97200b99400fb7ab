namespace Playhouse.Shell;

public sealed partial class CustomButtonColor
{
    /// <summary>A picture and a text of a button, and their colors.</summary>
    internal sealed class ButtonImage
    {
        /// <summary>Has the colors, in place of those given here.</summary>
        public CustomButtonColorTemplate? templateColor;
        public Color colorNormal = Color.White;
        public Color colorPressed = new(0.5f, 0.5f, 0.5f);
        public Image? image;
        public Sprite? normalSprite;
        public Sprite? pressedSprite;
        public Label? text;

        /// <inheritdoc cref="SetImagesLerp"/>
        public void SetColorLerp(float f)
        {
            var color = templateColor is { } shared
                ? Color.Lerp(shared.normal, shared.pressed, f)
                : Color.Lerp(colorNormal, colorPressed, f);
            image?.Color = color;
            text?.Color = color;
        }
    }
}
