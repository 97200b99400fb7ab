using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>A word that flies up from where a finger tapped, away from the page's edges, and fades.</summary>
internal sealed class TapText
{
    private const float FlySeconds = 0.75f;
    private const float FadeSeconds = 1.25f;

    /// <summary>Over everything else in the world.</summary>
    private const int Topmost = 32767;

    /// <summary>Of a text, for a pixel of a page that is 1080 high and 29 units: a label has 100 of its pixels to a unit.</summary>
    private const float LabelPixels = 2.7f;

    internal string text = "";

    /// <summary>One of the player's; the usual one when there is none of this name.</summary>
    internal string font = "";

    internal float textSize;
    internal Color32 textColor;

    /// <summary>0 for no outline.</summary>
    internal float strokeSize;

    internal Color32 strokeColor;

    /// <summary>Null when the record has none.</summary>
    public static TapText? From(Table data, Player player)
    {
        var text = data.GetTable("locales")?.GetTable(player.locale)?["text"] as string ?? data["text"] as string;
        if (string.IsNullOrEmpty(text))
            return null;
        return new TapText
        {
            text = text,
            font = player.fonts.Find(font => font == data["font"] as string) ?? "",
            textSize = data.GetFloat("text_size", 10),
            textColor = data.GetColor32("text_color", Color.White, 1),
            strokeSize = data.GetFloat("stroke_size", 0),
            strokeColor = data.GetColor32("stroke_color", Color.White, 1),
        };
    }

    public void Throw(TapAction action, Node from, Vector3 point)
    {
        var scene = action.scene;
        var fontSize = (int)(textSize * 1.5f) * (scene.type == Scene.Type.Scene3D ? 2 : 1);
        var label = new Label
        {
            Text = text,
            Font = font,
            FontSize = fontSize * LabelPixels,
            Color = textColor,
            Outline = MathF.Max(strokeSize, 0) * 4,
            OutlineColor = strokeColor,
            Order = Topmost,
            TakesPointers = false,
        };
        var thing = scene.SceneObject.Add($"tap-text-{from.SceneObject.Name}", label);
        thing.Layer = from.SceneObject.Layer;
        thing.Transform.Position = point + new Vector3(Chance.Range(-1f, 1f), 0.5f);
        action.tempSceneObjects.Add(thing);

        var end = thing.Transform.Position + Flight(scene, point);
        action.Run(TweenUI.Scale(thing, FlySeconds).To(2, 2), thing);
        action.Run(TweenUI.Move(thing, FlySeconds).Global.To(end), thing);
        action.Run(TweenUI.Delay(FlySeconds, () => action.Run(Fade(label).OnComplete(Remove), thing)), thing);

        void Remove()
        {
            action.tempSceneObjects.Remove(thing);
            thing.Destroy();
        }
    }

    /// <summary>Downwards near the upper edge, and the farther inwards, the closer a side is.</summary>
    private static Vector3 Flight(Scene scene, Vector3 point)
    {
        var (toSide, left, right, isUp) = (0f, 1f, 1f, false);
        if (scene.sceneCamera?.renderCamera is { } camera)
        {
            var seen = camera.ToView(point) * 2 - Vector3.One;
            toSide = seen.X * seen.X * seen.X;
            left = Calc.Clamp01(-toSide);
            right = Calc.Clamp01(toSide);
            isUp = seen.Y * seen.Y * seen.Y < 0.25f;
        }
        var way = Chance.Range(2.25f, 4.25f);
        return (Chance.Range(-3.5f * right, 3.5f * left) - 3 * toSide, isUp ? way : -way, 0);
    }

    /// <summary>The outline is gone at half time.</summary>
    private static TweenUI.Base Fade(Label label) => TweenUI.Value(FadeSeconds).From(1).To(0).OnUpdate(left =>
    {
        label.Color = label.Color.WithAlpha(left);
        label.OutlineColor = label.OutlineColor.WithAlpha(MathF.Max(left * 2 - 1, 0));
    });
}
