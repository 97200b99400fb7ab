using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>The heroes as they are drawn, in their own colors.</summary>
internal static class FriendDrawing
{
    /// <summary>The drawings of cat, tiger and panda. The raccoon's are in <see cref="ClothDrawings.RaccoonFolder"/>.</summary>
    public const string Folder = "dressing/friends";

    /// <summary>A costume covers all of it but the eyes: the fur's shade and markings lie over these colors.</summary>
    private static readonly (HeroName Hero, string Limbs, string Feet, string Hips, string Eyes)[] _colors =
    [
        (HeroName.Cat, Limbs: "#f9dca0", Feet: "#fff6e3", Hips: "#f9dca0", Eyes: "#3fab8d"),
        (HeroName.Tiger, Limbs: "#ff9d4d", Feet: "#ff9d4d", Hips: "#ff9d4d", Eyes: "#c98f5a"),
        (HeroName.Panda, Limbs: "#5b4a5c", Feet: "#5b4a5c", Hips: "#fffaf0", Eyes: "#8a6a72"),
    ];

    public static SceneObject Make(HeroName hero, float size)
    {
        if (hero == HeroName.Raccoon)
            return RaccoonDrawing.Make(size);
        var body = Content.Figure($"dressing/{FileNames.Of($"{hero}")}", size);
        body.Name = $"{hero}";
        var own = Array.Find(_colors, colors => colors.Hero == hero);
        foreach (var picture in body.GetAllBelow<SpriteRenderer>(Search.All))
            picture.Color = picture.SceneObject.Name switch
            {
                "arm-left" or "arm-right" or "leg-left" or "leg-right" => Color.Parse(own.Limbs),
                "foot-top" or "foot-bottom" => Color.Parse(own.Feet),
                "hips" => Color.Parse(own.Hips),
                "pupil-left" or "pupil-right" => Color.Parse(own.Eyes),
                _ => picture.Color,
            };
        return body;
    }
}
