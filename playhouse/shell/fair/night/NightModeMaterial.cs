namespace Playhouse.Shell;

/// <summary>Colors a sky, and the rails below it, for day and night. The sky's material has the shader "Gradient".</summary>
public sealed class NightModeMaterial : NightModeSkin
{
    private static readonly NameId _color = "_Color";
    private static readonly NameId _color2 = "_Color2";

    internal Material[] railsMaterials = [];
    internal Material[] railsMaterialsBG = [];
    internal Color colorDayTop;
    internal Color colorDayBottom;
    internal Color colorNightTop;
    internal Color colorNightBottom;
    internal Color railsDay = Color.White;
    internal Color railsNight;
    internal Color railsDayBG = Color.White;
    internal Color railsNightBG;

    /// <summary>Stands on its head: the shader has its first color at the bottom.</summary>
    private Image? _image => field ??= Get<Image>();

    public override void ChangeSkinByMode(NightModeController.Mode mode)
    {
        if (_image is not { } image)
            return;
        var isNight = mode == NightModeController.Mode.night;
        var sky = image.OwnMaterial;
        sky.SetColor(_color, isNight ? colorNightTop : colorDayTop);
        sky.SetColor(_color2, isNight ? colorNightBottom : colorDayBottom);
        if (mode == NightModeController.Mode.none)
            return;
        foreach (var rails in railsMaterials)
            rails.SetColor(_color, isNight ? railsNight : railsDay);
        foreach (var rails in railsMaterialsBG)
            rails.SetColor(_color, isNight ? railsNightBG : railsDayBG);
    }
}
