/*
 * Sorts forms for FormManager: TopNormalForm finds Basic or Dialog, TopDialogForm only Dialog.
 */
namespace Playhouse.Games.Shapes;

public enum FormType
{
    Undefined,
    Basic,
    Dialog,
}
