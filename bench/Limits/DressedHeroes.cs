/*
 * Gives the mean time of 600 frames of the dressing stage once its heroes wear their clothes.
 * Measure dresses every hero found in the active scene, lets the stage play for two seconds so
 * that the dressing itself is not timed, and then runs the frames.
 */
using System.Diagnostics;
using Playhouse.Core;
using Playhouse.Games.Dressing;
using Stage;

namespace Bench.Limits;

/// <summary>The dressing game's stage with four heroes in costume, hat and glasses.</summary>
internal sealed class DressedHeroes : ILimit
{
    private const int Frames = 600;

    public string Name => "a frame of the dressing game's stage with four dressed heroes";
    public double Max => 1;
    public string Unit => "ms";

    public double Measure()
    {
        using var stage = new DressingStage();
        foreach (var hero in Scenes.Active.Root.GetAllBelow<DressingHero>())
            Dress(hero, ClothName.HatPirate, ClothName.FaceAttributeGlassesStar, ClothName.BodyCostumeDino);
        stage.Play(2);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            stage.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }

    /// <summary>
    /// Offers each cloth to the containers of all three types, so a caller need not say which type
    /// a cloth has. Three clothes make nine calls for a hero.
    /// </summary>
    private static void Dress(DressingHero hero, params ReadOnlySpan<ClothName> clothes)
    {
        var all = hero.SceneObject.GetBelow<ClothesContainer>()!;
        foreach (var cloth in clothes)
            foreach (var type in (ClothType[])[ClothType.Hat, ClothType.FaceAttribute, ClothType.BodyCostume])
                hero.ApplyCloth(cloth, all.GetClothesByType(type));
    }
}
