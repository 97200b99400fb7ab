using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>A part of a picture that takes one color.</summary>
internal interface IColoringZone
{
    /// <summary>Numbers of the zone. It shares one with the paint that belongs here.</summary>
    IdentifiersData ZoneIdentifier { get; }

    /// <summary>Where its value is written.</summary>
    Transform ZoneExerciseTransform { get; }

    /// <summary>What is tapped.</summary>
    Transform ZoneTransform { get; }

    /// <summary>Id of the object that is tapped.</summary>
    int Id => ZoneTransform.SceneObject.StableId;

    Label ZoneExerciseText { get; }

    Color ZoneColor { get; }

    List<SpriteRenderer> SpriteRenderers { get; }

    /// <summary>Called when the zone has got its value.</summary>
    void OnValueSet();
}
