/*
 * Loads the raccoon's figure, gives it its default colors and sorts its pictures by name into
 * groups that can be recolored. Make colors the fur and then the pupils, which belong to no group
 * of the fur. SchoolRaccoon calls FurOf again on the same body to keep a container of its own.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon as it is drawn, in its own colors.</summary>
internal static class RaccoonDrawing
{
    public static SceneObject Make(float size)
    {
        var raccoon = Content.Figure($"{ClothDrawings.Pack}/school-raccoon", size);
        raccoon.Name = "Raccoon";
        FurOf(raccoon).UpdateColors(HeroColors.Default);
        foreach (var pupil in PupilsOf(raccoon))
            pupil.Color = Color.Parse("#8a6a72");
        return raccoon;
    }

    /// <summary>
    /// Holds the pictures found at the time of the call, so a part added later is missing until
    /// this is called again.
    /// </summary>
    public static HeroRendererContainer FurOf(SceneObject raccoon) => new()
    {
        _headRenderers = Pictures(raccoon, "face"),
        _headMaskRenderers = Pictures(raccoon, "mask", "hollow", "rings"),
        _muzzleRenderers = Pictures(raccoon, "muzzle", "belly", "belly-low"),
        _noseRenderers = Pictures(raccoon, "nose"),
        _noseBlickRenderers = Pictures(raccoon, "glint"),
        _eyeOutlineRenderers = Pictures(raccoon, "lids.open", "lash"),
        _eyeBlinkRenderers = Pictures(raccoon, "sparkle"),
        _eyeLidRenderers = Pictures(raccoon, "lids.half", "lids.closed", "lids.happy"),
        _earOutRenderers = Pictures(raccoon, "ear-left", "ear-right"),
        _earInRenderers = Pictures(raccoon, "inside"),
        _handRenderers = Pictures(raccoon, "paw", "marks"),
        _tailRenderers = Pictures(raccoon,
            "tail", "body", "hips", "arm-left", "arm-right", "near-arm-left", "near-arm-right", "leg-left", "leg-right"),
        _tuftRenderers = Pictures(raccoon, "tuft", "blaze"),
        _tuftTopRenderers = Pictures(raccoon, "tuft-top"),
    };

    public static SpriteRenderer[] PupilsOf(SceneObject raccoon) => Pictures(raccoon, "pupil-left", "pupil-right");

    /// <summary>
    /// Names must match exactly, and one name may gather several pictures. A name that isn't found
    /// adds nothing and raises no error, so a part renamed in the drawing would silently keep its
    /// old color.
    /// </summary>
    private static SpriteRenderer[] Pictures(SceneObject raccoon, params string[] parts) =>
        [.. raccoon.GetAllBelow<SpriteRenderer>(Search.All).Where(picture => parts.Contains(picture.SceneObject.Name))];
}
