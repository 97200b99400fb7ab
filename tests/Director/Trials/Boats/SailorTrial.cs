/*
 * Supplies MoodsTrial with the sailor's state machine and with a hero for a given number, scaled
 * down and raised 1.8 in a seat object.
 */
using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>The sailor of the boats game.</summary>
internal sealed class SailorTrial : MoodsTrial
{
    private const float Size = 0.36f;

    protected internal override IReadOnlyList<string> Packs => ["boats", "garage", "shared"];

    protected override AnimatorMachine Machine => SailorStateMachine.Machine;

    protected override SceneObject MakeHero(int number)
    {
        var worlds = HeroTemplates.All.ToArray();
        // The remainder wraps the number round the list: with 5 heroes, number 7 takes index 2.
        var sailor = worlds[number % worlds.Length].heroAsset.MakeAsleep();
        sailor.Transform.Scale = new Vector3(Size, Size, 1);
        var place = new SceneObject("Seat");
        place.Add(sailor, at: (0, 1.8f));
        return place;
    }
}
