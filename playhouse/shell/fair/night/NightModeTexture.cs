/*
 * Swaps one image between its day and night sprites whenever the inherited listener reports a
 * mode, and puts back the button's pressed and disabled pictures as they were at start.
 */
namespace Playhouse.Shell;

/// <summary>Gives the picture on its object, such as that of a button, another drawing at night.</summary>
public sealed class NightModeTexture : NightModeSkin
{
    internal Sprite dayModeSprite = null!;
    internal Sprite nightModeSprite = null!;

    private (Sprite? Pressed, Sprite? Disabled) spriteState;

    private Image _image => field ??= Get<Image>()!;

    private Button? _button => field ??= Get<Button>();

    protected override void OnStart() => spriteState = (_button?.PressedPicture, _button?.DisabledPicture);

    public override void ChangeSkinByMode(NightModeController.Mode mode)
    {
        _image.Sprite = mode == NightModeController.Mode.night ? nightModeSprite : dayModeSprite;
        // Until OnStart has filled it, spriteState is default and the button's pictures are left
        // alone.
        if (mode != NightModeController.Mode.none && spriteState != default && _button is { } button)
            (button.PressedPicture, button.DisabledPicture) = spriteState;
    }
}
