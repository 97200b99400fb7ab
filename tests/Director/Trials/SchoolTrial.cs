using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;
using Stage;

namespace Director.Trials;

/// <summary>The magic school with a room behind the potions' door, to see how one room is changed for another.</summary>
internal sealed class SchoolTrial : SchoolScene
{
    protected internal override string Pack => "magic_school";

    protected override SceneReference[] Rooms => [.. base.Rooms, new(SceneName.Potions, new Template("Trial room", MakeRoom))];

    private static SceneObject MakeRoom()
    {
        var room = new SceneObject("Room");
        room.Add("Walls", new PolygonRenderer
        {
            Points = [(-11, -6.1f), (-11, 6.1f), (11, 6.1f), (11, -6.1f)],
            Color = Color.Parse("#d3c1f5"),
            Order = -20,
        });
        room.Add("Mushroom", at: (0, -2), new SpriteRenderer { Sprite = Content.Art("shared/mushroom") })
            .Ticklish(Movements.Wobble, "boing");
        return room;
    }
}
