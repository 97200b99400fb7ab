/*
 * Gives the mean time of a frame after each hero found in the scene has been dressed.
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
        // The heroes come from the scene itself, so the four in the limit's name has to agree with
        // what the stage holds.
        foreach (var hero in Scenes.Active.Root.GetAllBelow<DressingHero>())
            Dress(hero);
        // Two seconds pass between dressing and timing, so the frames that follow a change of
        // clothes aren't counted.
        stage.Play(2);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            stage.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }

    /// <summary>
    /// Each cloth is passed with the hero's own container for its kind, so name and container must
    /// match.
    /// </summary>
    private static void Dress(DressingHero hero)
    {
        hero.ApplyCloth(ClothName.HatPirate, hero._clothesContainer.hats);
        hero.ApplyCloth(ClothName.FaceAttributeGlassesStar, hero._clothesContainer.faceAttributes);
        hero.ApplyCloth(ClothName.BodyCostumeDino, hero._clothesContainer.bodyCostumes);
    }
}
