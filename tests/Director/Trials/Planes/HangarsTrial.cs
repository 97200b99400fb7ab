/*
 * Places a hangar for each entry of PlaneWorlds.All and schedules its gate to open at 1 and close
 * at 3, with both calls bound to that gate.
 */
using Playhouse.Games.Planes;
using Stage;

namespace Director.Trials;

/// <summary>The hangars of all worlds open and close.</summary>
internal sealed class HangarsTrial : Trial
{
    private const float OpensAt = 1;
    private const float ClosesAt = 3;

    private static readonly Color _sky = Color.Parse("#d6eff8");

    protected internal override IReadOnlyList<string> Packs => [.. base.Packs, "planes"];

    protected internal override IReadOnlyList<string> ArtFolders => [.. PlaneWorlds.All.Select(world => world.HangarFolder)];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = _sky });
        for (var i = 0; i < PlaneWorlds.All.Length; i++)
        {
            // Three stand in a row: index 4 gives x = 1 * 6.3 - 6.3 = 0 and y = -5.2. There are
            // two row heights, so the grid has room for six.
            var hangar = root.Add(Hangar.MakeForFlight(PlaneWorlds.All[i]), at: (i % 3 * 6.3f - 6.3f, i < 3 ? 0.2f : -5.2f));
            var gate = hangar.Get<PlanesGarageNew>()!;
            Tweens.Call(OpensAt, gate.OpenGate).BoundTo(gate);
            Tweens.Call(ClosesAt, gate.CloseGate).BoundTo(gate);
        }
    }
}
