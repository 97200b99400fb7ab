namespace Playhouse.Shell;

/// <summary>
/// Shows who lives in the valley: an egg in its nest until a book has named the dinosaur, then the dinosaur and its shell.
/// </summary>
public sealed class DinosaurusController : Component
{
    /// <summary>Of each dinosaur's objects, those that are seen before it is named. The others are seen afterwards.</summary>
    private const int LockedCount = 2;

    internal SceneObject[] _brahio = [];
    internal SceneObject[] _ovirap = [];
    internal SceneObject[] _plezio = [];
    internal SceneObject[] _iguano = [];
    internal SceneObject[] _stego = [];
    internal SceneObject[] _comp = [];
    internal SceneObject[] _velo = [];
    internal SceneObject[] _pahi = [];

    /// <summary>Objects of each dinosaur.</summary>
    internal int _dinoLenght = 4;

    protected override void OnStart()
    {
        var remembered = UserPreferences.Instance;
        Show(_brahio, remembered.IsBrahiozavr);
        Show(_ovirap, remembered.IsOviraptor);
        Show(_plezio, remembered.IsPleziozavr);
        Show(_iguano, remembered.IsIguanodon);
        Show(_stego, remembered.IsStegozavr);
        Show(_comp, remembered.IsCompsognat);
        Show(_velo, remembered.IsVelociraptor);
        Show(_pahi, remembered.IsPahicifalozavr);
    }

    /// <summary>One that has no name yet keeps the look that the scene gives it.</summary>
    private void Show(SceneObject[] dinosaur, bool isNamed)
    {
        for (var i = 0; isNamed && i < _dinoLenght; i++)
            dinosaur[i].Active = i >= LockedCount;
    }
}
