/*
 * A callback that takes two integers and returns nothing.
 */
namespace Brambleway;

public delegate void IntIntEvent(int first, int second);
