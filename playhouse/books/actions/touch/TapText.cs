using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>A word that flies up from a thing that was tapped, away from the page's edges, and fades. A scene has one at a time.</summary>
internal sealed class TapText
{
    private const float FlySeconds = 0.75f;
    private const float FadeSeconds = 1.25f;

    /// <summary>Over everything else in the world.</summary>
    private const int Topmost = 32767;

    /// <summary>Label pixels for a pixel of the page: a page has 1080 pixels on 29 units, a label 100 on each unit.</summary>
    private const float LabelPixels = 2.7f;

    /// <summary>Units that a word flies at least, and at most.</summary>
    private const float ShortestWay = 2.25f;
    private const float LongestWay = 4.25f;

    internal string text = "";

    /// <summary>One of the player's; the usual one when there is none of this name.</summary>
    internal string font = "";

    internal float textSize;
    internal Color32 textColor;

    /// <summary>0 for no outline.</summary>
    internal float strokeSize;

    internal Color32 strokeColor;

    /// <summary>Removes the word that is flying; null while none is.</summary>
    private Action? _remove;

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
        foreach (var other in scene.allSceneActions)
            (other as TapAction)?.text?._remove?.Invoke();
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
        var (start, way) = StartFor(from, point, scene.sceneCamera?.ShownBy, fontSize * LabelPixels / 100);
        thing.Transform.Position = start + new Vector3(Chance.Range(-1f, 1f), 0);
        action.tempSceneObjects.Add(thing);
        _remove = Remove;

        var end = thing.Transform.Position + new Vector3(Sidewards(scene, point), way);
        action.Run(TweenUI.Scale(thing, FlySeconds).To(2, 2), thing);
        action.Run(TweenUI.Move(thing, FlySeconds).Global.To(end), thing);
        action.Run(TweenUI.Delay(FlySeconds, () => action.Run(Fade(label).OnComplete(Remove), thing)), thing);

        void Remove()
        {
            _remove = null;
            action.tempSceneObjects.Remove(thing);
            TweenUI.Stop(thing);
            thing.Destroy();
        }
    }

    /// <summary>
    /// Above the thing, or else below it, wherever there is room; within one that fills the page, at the finger. With the way that it can
    /// fly up from there, or down if that is negative.
    /// </summary>
    private static (Vector3 At, float Way) StartFor(Node thing, Vector3 point, Camera? camera, float height)
    {
        var way = Chance.Range(ShortestWay, LongestWay);
        var atFinger = point + new Vector3(0, 0.5f);
        if (camera is null || thing.meshComponent?.GetMesh() is not { } mesh)
            return (atFinger, -way);
        var box = thing.Transform.World.Box(mesh.Bounds);
        // It grows to twice its height.
        var top = camera.ToWorld(new Vector2(0, Screen.Height), point.Z).Y - height;
        var bottom = camera.ToWorld(Vector2.Zero, point.Z).Y + height;
        var (above, below) = (box.Max.Y + height / 2, box.Min.Y - height / 2);
        if (top - above > ShortestWay)
            return ((box.Center.X, above, point.Z), MathF.Min(way, top - above));
        if (below - bottom > ShortestWay)
            return ((box.Center.X, below, point.Z), -MathF.Min(way, below - bottom));
        return (atFinger, camera.ToViewport(point).Y < 0.8f ? way : -way);
    }

    /// <summary>How far it flies sideways: always inwards, and farther the closer it starts to an edge.</summary>
    private static float Sidewards(Scene scene, Vector3 point)
    {
        if (scene.sceneCamera?.ShownBy is not { } camera)
            return Chance.Range(-3.5f, 3.5f);
        var seen = camera.ToViewport(point).X * 2 - 1;
        var toSide = seen * seen * seen;
        return Chance.Range(-3.5f * Calc.Clamp01(toSide), 3.5f * Calc.Clamp01(-toSide)) - 3 * toSide;
    }

    /// <summary>The outline is gone at half time.</summary>
    private static TweenUI.Base Fade(Label label) => TweenUI.Value(FadeSeconds).From(1).To(0).OnUpdate(left =>
    {
        label.Color = label.Color.WithAlpha(left);
        label.OutlineColor = label.OutlineColor.WithAlpha(MathF.Max(left * 2 - 1, 0));
    });
}
