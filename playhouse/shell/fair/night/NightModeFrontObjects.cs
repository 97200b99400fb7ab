namespace Playhouse.Shell;

/// <summary>Gives all sprites on and below its object another color at night. With a clear one by day, they are lit only then.</summary>
public sealed class NightModeFrontObjects : NightModeSkin
{
    internal Color colorDay = Color.White;
    internal Color colorNight = Color.White;

    private List<SpriteRenderer> _spriteRenderer => field ??= SceneObject.GetAllBelow<SpriteRenderer>(Search.All);

    public override void ChangeSkinByMode(NightModeController.Mode mode)
    {
        foreach (var sprite in _spriteRenderer)
            sprite.Color = mode == NightModeController.Mode.night ? colorNight : colorDay;
    }
}
