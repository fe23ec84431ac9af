/*
 * Lets tags be added, removed and tested on whatever carries them.
 */
namespace Movra.Logic.Cards;

public interface ITagsHolder
{
    void AddTag(TagType tag);
    void RemoveTag(TagType tag);
    bool HasTag(TagType tag);
}
