namespace Playhouse.Shell;

// What the child has reached.
public sealed partial class UserPreferences
{
    public event Action<int>? onTutorialStepComplete;

    /// <summary>It only ever grows.</summary>
    public int TutorialStepsComplete
    {
        get => UserPrefs.Get("tutorial_steps_complete", 0);
        set
        {
            if (value <= TutorialStepsComplete)
                return;
            UserPrefs.Set("tutorial_steps_complete", value);
            onTutorialStepComplete?.Invoke(value);
        }
    }

    // The dinosaurs whose books were played to the end.
    public bool IsBrahiozavr { get => Is("Complete_Brahiozavr"); set => UserPrefs.Set("Complete_Brahiozavr", value); }
    public bool IsOviraptor { get => Is("Complete_Oviraptor"); set => UserPrefs.Set("Complete_Oviraptor", value); }
    public bool IsPleziozavr { get => Is("Complete_Pleziozavr"); set => UserPrefs.Set("Complete_Pleziozavr", value); }
    public bool IsIguanodon { get => Is("Complete_Iguanodon"); set => UserPrefs.Set("Complete_Iguanodon", value); }
    public bool IsStegozavr { get => Is("Complete_Stego"); set => UserPrefs.Set("Complete_Stego", value); }
    public bool IsCompsognat { get => Is("Complete_Compsognad"); set => UserPrefs.Set("Complete_Compsognad", value); }
    public bool IsVelociraptor { get => Is("Complete_Velo"); set => UserPrefs.Set("Complete_Velo", value); }
    public bool IsPahicifalozavr { get => Is("Complete_Pahicifalozavr"); set => UserPrefs.Set("Complete_Pahicifalozavr", value); }

    /// <summary>The stickers on the penguin's board, in the order in which they were pasted. Saved at once.</summary>
    public StickerModel[] PastedStickers
    {
        get => UserPrefs.Get<StickerModel[]>("pasted_stickers_on_data", []);
        set => SetAndSaveAll("pasted_stickers_on_data", value);
    }

    /// <summary>Earned by planes, shown on cars.</summary>
    public int EarnedStickersAmout { get => UserPrefs.Get("earnedStickers", 0); set => UserPrefs.Set("earnedStickers", value); }

    /// <summary>How often a plane has landed.</summary>
    public int TrackCounter { get => UserPrefs.Get("trackCounter", 0); set => UserPrefs.Set("trackCounter", value); }

    // As a number: a store can't hold the enumeration itself.
    public IslandType GarageName { get => (IslandType)UserPrefs.Get("garage_name", 0); set => UserPrefs.Set("garage_name", (int)value); }

    public string UseLastBrush { get => UserPrefs.Get("use_Last_Brush", ""); set => UserPrefs.Set("use_Last_Brush", value); }

    public bool EndOfRace { get => Is("EndOfRace"); set => UserPrefs.Set("EndOfRace", value); }

    public bool GetTutorialPass(string scene) => Is($"is_pass_tutorial_{scene}");

    /// <summary>Saved at once.</summary>
    public void SetTutorialPass(string scene, bool passed) => UserPrefs.Save($"is_pass_tutorial_{scene}", passed);

    private bool Is(string key) => UserPrefs.Get(key, false);
}
