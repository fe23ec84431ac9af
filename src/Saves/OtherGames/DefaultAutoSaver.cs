/*
 * Turns the model into text and saves it under one fixed name.
 */
namespace Movra.Saves;

public sealed class DefaultAutoSaver(IStringSaver stringSaver, ISerializer serializer) : IAutoSaver
{
    const string FileName = "SAVE_0";

    public void MakeAutoSave(object model) => stringSaver.Save(serializer.Serialize(model), FileName);
}
