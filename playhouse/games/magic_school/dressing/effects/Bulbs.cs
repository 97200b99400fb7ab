using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>A row of light bulbs over the hero. Each rings in a tone of its own.</summary>
internal sealed class Bulbs : Component
{
    private const float Distance = 1.42f;
    private const float Between = 0.07f;

    private static readonly Vector2 _first = (-7.35f, 4.86f);

    /// <summary>A scale without half tones: whatever a child plays sounds well.</summary>
    private static readonly int[] _halfTones = [0, 2, 4, 7, 9];

    private static readonly Clip _flashes = new("flashes", 1,
        Clip.Scale("glow", (0, 1), (0.07f, 1.9f), (0.3f, 1.6f), (0.9f, 1)),
        Clip.Scale("lamp", (0, 1), (0.07f, 1.14f), (0.25f, 0.97f), (0.4f, 1)),
        Clip.Turn("lamp", (0, 0), (0.12f, 15), (0.34f, -11), (0.56f, 7), (0.78f, -3), (1, 0)));

    private TouchReaction[] _bulbs = [];

    public static Bulbs AddTo(SceneObject room)
    {
        var row = room.Add("Bulbs", at: _first, new SortingGroup { Order = -2 });
        var bulbs = new TouchReaction[_halfTones.Length];
        for (var i = 0; i < bulbs.Length; i++)
            bulbs[i] = row.Add(Content.Figure("dressing-bulb", scale: 1.08f), at: (i * Distance, 0)).Add(new TouchReaction
            {
                _movement = _flashes,
                _sound = Content.Sound("bulb-rings"),
                _pitch = Semitones.ToPitch(_halfTones[i]),
            });
        return row.Add(new Bulbs { _bulbs = bulbs });
    }

    /// <summary>They flash one after another, without a sound.</summary>
    public void Ripple()
    {
        for (var i = 0; i < _bulbs.Length; i++)
        {
            var player = _bulbs[i].Get<ClipPlayer>()!;
            Delay(() => player.Play(_flashes), i * Between);
        }
    }
}
