namespace Playhouse.Games.MagicSchool;

/// <summary>What the school remembers. Every change is saved at once, so that nothing earned is ever lost.</summary>
public static class GameDataPrefs
{
    public const int MaxPerElement = 9;
    public const string NoElement = "none";

    private static readonly PerRun<Prefs.Data> _store = new(static () => Prefs.Load("game-data-manager"));

    public static string CurrentHeroHat { get => ClothOf("current_hat"); set => Set("current_hat", value); }

    public static string CurrentHeroFaceAttribute
    {
        get => ClothOf("current_face_attribute");
        set => Set("current_face_attribute", value);
    }

    public static string CurrentHeroBodyCostume { get => ClothOf("current_body_costume"); set => Set("current_body_costume", value); }

    /// <summary>The element that was earned last, or <see cref="NoElement"/>.</summary>
    public static string LastElementUniqueName
    {
        get => _store.Value.Get("last_element_unique_name", NoElement);
        set => Set("last_element_unique_name", value);
    }

    public static bool HasShownStartScene
    {
        get => _store.Value.Get("has_shown_start_scene", false);
        set => Set("has_shown_start_scene", value);
    }

    public static bool HasShownElementHint
    {
        get => _store.Value.Get("has_shown_element_hint", false);
        set => Set("has_shown_element_hint", value);
    }

    /// <summary>The hall's doors to which the hand has led in this turn: a bit for each, from the left.</summary>
    public static int ShownDoors { get => _store.Value.Get("shown_doors", 0); set => Set("shown_doors", value); }

    public static bool IsDressingTutorialPassed
    {
        get => _store.Value.Get("is_dressing_tutorial_passed", false);
        set => Set("is_dressing_tutorial_passed", value);
    }

    public static Vector2 HeroPosition { get => _store.Value.Get("hero_position", Vector2.Zero); set => Set("hero_position", value); }

    public static Vector2 HeroScale { get => _store.Value.Get("hero_scale", Vector2.One); set => Set("hero_scale", value); }

    public static float CameraPositionX { get => _store.Value.Get("camera_position", 0f); set => Set("camera_position", value); }

    /// <summary>0 to 9.</summary>
    public static int GetElementCountByUniqueName(string uniqueName) =>
        Math.Clamp(_store.Value.Get(uniqueName, 0), 0, MaxPerElement);

    public static void AddCountByUniqueName(string uniqueName, int value) =>
        Set(uniqueName, Math.Clamp(GetElementCountByUniqueName(uniqueName) + value, 0, MaxPerElement));

    /// <summary>0 for an element that was never earned, 1 for one that is new, -1 for one that the child has seen.</summary>
    public static int GetElementsParticlesState(string uniqueName) => Math.Clamp(_store.Value.Get(ParticlesOf(uniqueName), 0), -1, 1);

    public static void SetElementsParticlesState(string uniqueName, int state) => Set(ParticlesOf(uniqueName), state);

    private static string ParticlesOf(string uniqueName) => uniqueName + "particles";

    private static string ClothOf(string key)
    {
        var name = _store.Value.Get(key, "");
        return Enum.IsDefined(typeof(ClothName), name) ? name : nameof(ClothName.Default);
    }

    private static void Set(string key, object value)
    {
        if (!value.Equals(_store.Value[key]))
            _store.Value.Save(key, value);
    }
}
