namespace Playhouse.Shell;

/// <summary>Gives the sprite on its object another color at night.</summary>
public sealed class NightModeColor : NightModeSkin
{
    internal Color colorDay = Color.White;
    internal Color colorNight = Color.White;

    private SpriteRenderer _spriteRenderer => field ??= Get<SpriteRenderer>()!;

    public override void ChangeSkinByMode(NightModeController.Mode mode) =>
        _spriteRenderer.Color = mode == NightModeController.Mode.night ? colorNight : colorDay;
}
