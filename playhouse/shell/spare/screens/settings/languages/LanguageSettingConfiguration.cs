namespace Playhouse.Shell;

/// <summary>Something that is seen in one language only.</summary>
public struct LanguageSettingConfiguration
{
    internal LanguageCode _currentLanguage;
    internal SceneObject _currentImage;
}
