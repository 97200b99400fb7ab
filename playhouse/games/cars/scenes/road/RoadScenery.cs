namespace Playhouse.Games.Cars;

/// <summary>Houses, trees and what else stands beside the road.</summary>
internal static class RoadScenery
{
    /// <summary>The scale of all drawings in the folder "road": 33 of their pixels are a unit, as on the race's screen.</summary>
    public const float Scale = 3;

    /// <summary>A row behind the road, evenly spread, with its feet in the grass.</summary>
    /// <param name="drawings">From left to right; an empty name leaves a gap.</param>
    public static SceneObject Row(Curve heights, float length, params ReadOnlySpan<string> drawings)
    {
        var row = new SceneObject("Scenery");
        for (var i = 0; i < drawings.Length; i++)
        {
            var x = length * (i + 0.5f) / drawings.Length;
            if (drawings[i] != "")
                row.Add(Behind(heights, drawings[i], x));
            if (RoadVoices.Of(drawings[i]) is { } voice)
                row.Add(voice, at: (x, heights.At(x)));
        }
        return row;
    }

    /// <summary>One thing behind the road. On a slope it stands as deep as its lower side wants.</summary>
    public static SceneObject Behind(Curve heights, string drawing, float x)
    {
        var sprite = Content.Art(drawing);
        var half = sprite.Shape.Width * Scale / 2;
        var ground = MathF.Min(heights.At(x), MathF.Min(heights.At(x - half), heights.At(x + half)));
        return Picture(drawing, (x, ground + RoadGround.Foot), RoadSortingOrders.Scenery);
    }

    /// <summary>Stones, roots and somewhere a mole, right below the grass before the lane.</summary>
    public static SceneObject Underground(Curve heights, float length)
    {
        const float gap = 25;
        var earth = new SceneObject("Earth");
        var count = (int)(length / gap);
        var mole = Chance.Range(0, count);
        for (var i = 0; i < count; i++)
        {
            var x = gap * (i + 0.5f);
            var find = i == mole ? Burrow.Make() : Picture(i % 2 == 0 ? "earth-stones" : "earth-roots", default, RoadSortingOrders.InEarth);
            find.Transform.Angle = Calc.ToDegrees * MathF.Atan(heights.At(x + 0.5f) - heights.At(x - 0.5f));
            earth.Add(find, at: (x, heights.At(x) - RoadGround.GrassDepth));
        }
        return earth;
    }

    /// <summary>Pennants from one lamp to another. The road is level there.</summary>
    public static SceneObject Pennants(Vector3 at)
    {
        var line = new SceneObject("Pennants",
            Picture("lamp-post", (-6, RoadGround.Foot), RoadSortingOrders.Scenery),
            Picture("lamp-post", (6, RoadGround.Foot), RoadSortingOrders.Scenery),
            Picture("pennants", (0, 8), RoadSortingOrders.Scenery));
        line.Transform.LocalPosition = at;
        return line;
    }

    public static SceneObject Picture(string drawing, Vector3 at, int order, float scale = Scale)
    {
        var thing = new SceneObject(drawing, new SpriteRenderer { Sprite = Content.Art(drawing), Order = order });
        thing.Transform.LocalPosition = at;
        thing.Transform.Scale = new Vector3(scale, scale, 1);
        return thing;
    }

    /// <summary>Lets a picture repeat along so many units.</summary>
    public static SceneObject Repeated(this SceneObject thing, float length)
    {
        var picture = thing.Get<SpriteRenderer>()!;
        picture.Mode = SpriteMode.Tiled;
        picture.Size = (length / thing.Transform.Scale.X, picture.Sprite!.Shape.Height);
        return thing;
    }
}
