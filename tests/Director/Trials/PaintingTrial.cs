using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>An easel to paint on with all fingers; what is on it hangs on the wall too.</summary>
internal sealed class PaintingTrial : Trial
{
    private static readonly string[] _colors = ["#f2645a", "#ff9d4d", "#ffd34e", "#8ccf5a", "#3fa7d6", "#a98be0", "#ff9fb6", "#5b4048"];
    private static readonly Color _white = Color.Parse("#fffdf7");

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.Add("Studio", new SpriteRenderer { Sprite = Art("studio") });

        var painting = new Bitmap(1024, 512) { Name = "painting" };
        painting.Fill(_white);
        root.Add("Frame", at: (6.9f, 1.9f), new SpriteRenderer { Sprite = Art("frame") }, new Tickles { _sound = Sound("knock") })
            .Add("Copy", new SpriteRenderer { Sprite = new Sprite(painting) { PixelsPerUnit = 286 } });

        var easel = root.Add("Easel", at: (-1, 0.8f), new SpriteRenderer { Sprite = Art("easel") });
        var paper = new Paper { _painting = painting, _sound = Sound("brush"), Color = Color.Parse(_colors[4]) };
        var picture = new SpriteRenderer { Sprite = new Sprite(painting) };
        easel.Add("Paper", picture, new BoxCollider(), paper);

        for (var i = 0; i < _colors.Length; i++)
        {
            var crayon = Figure("crayon");
            crayon.Name = $"Crayon{i + 1}";
            crayon.Add(new BoxCollider());
            crayon.Add(new Crayon { _paper = paper, _color = Color.Parse(_colors[i]), _sound = Sound("pick-up") });
            root.Add(crayon, at: (-7.4f + i * 1.5f, -5.35f));
        }
        root.Add("Tray", at: (0, -4.75f), new SpriteRenderer { Sprite = Art("tray") });
        root.Add("Sponge", at: (6.9f, -3.6f), new SpriteRenderer { Sprite = Art("sponge") }, new BoxCollider(),
            new Sponge { _paper = picture, _painting = painting, _clean = _white, _sound = Sound("water") });
    }
}
