/*
 * Defines the stored name of the café, initially "-".
 */
using Vesk.Persistence;

namespace Brambleway;

public static class Cafe
{
    public sealed class NamePersistence() : StringPersistence("CafeName", initial: "-");
}
