/*
 * Takes a model to save and gives the caller no result.
 */
namespace Movra.Saves;

public interface IAutoSaver
{
    void MakeAutoSave(object model);
}
